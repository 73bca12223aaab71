import { Component, type ReactNode } from 'react';

interface KeepPlaceProps {
  firstKey: string;
  list: string;
  children: ReactNode;
}

type Place = { scroller: Element; id: string; top: number } | null;

const topOf = (element: Element) => element.getBoundingClientRect().top;

/**
 * The list makes up for new rows in several steps as it measures them, and in a browser forgets
 * some. This takes back what is left, before it is painted. Only a class sees the page beforehand.
 */
export class KeepPlace extends Component<KeepPlaceProps> {
  getSnapshotBeforeUpdate({ firstKey, list }: KeepPlaceProps): Place {
    if (firstKey === this.props.firstKey) return null;
    const scroller = document.querySelector(`[data-testid="${list}"]`);
    if (!scroller) return null;
    const { top, bottom } = scroller.getBoundingClientRect();
    const row = [...scroller.querySelectorAll('[id]')].find(
      (one) => one.getBoundingClientRect().bottom > top && topOf(one) < bottom,
    );
    return row ? { scroller, id: row.id, top: topOf(row) } : null;
  }

  componentDidUpdate(_props: KeepPlaceProps, _state: unknown, place: Place) {
    if (!place) return;
    const { scroller, id, top } = place;
    requestAnimationFrame(() => {
      // Another element may show the row by now.
      const row = document.getElementById(id);
      if (row) scroller.scrollTop += topOf(row) - top;
    });
  }

  render() {
    return this.props.children;
  }
}
