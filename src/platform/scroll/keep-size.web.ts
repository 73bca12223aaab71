/**
 * The navigators take a covered screen out of the layout. Its list then measures each row as empty
 * and draws them all, to fill the room. So the screen is only made invisible.
 */
export function keepSize(list: string) {
  const style = document.createElement('style');
  style.textContent = `[aria-hidden="true"][style*="display: none"]:has([data-testid="${list}"]) {
    display: flex !important;
    visibility: hidden;
  }`;
  document.head.append(style);
}
