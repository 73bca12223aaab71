const region = document.createElement('div');
region.setAttribute('role', 'log');
region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden';
document.body.append(region);

// A screen reader only hears of changes in a region that it knows. This one comes with its first line.
const KNOWN_MS = 100;
const HEARD_MS = 10_000;

/** A screen reader says it after what it is saying now. */
export function announce(text: string) {
  const line = document.createElement('p');
  line.textContent = text;
  setTimeout(() => region.append(line), KNOWN_MS);
  // It isn't part of the page, and nobody should come across it later.
  setTimeout(() => line.remove(), HEARD_MS);
}
