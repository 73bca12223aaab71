/** Random numbers that are the same at each start. */
export class Dice {
  /**
   * The state is all a Dice remembers, so equal seeds and equal calls give equal results.
   */
  constructor(private state: number) {}

  /** 0 up to, but not including, 1. */
  roll(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // The unsigned shift turns a possibly negative number into 0 to 2 ** 32 - 1, which keeps the
    // quotient below 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  between(low: number, high: number): number {
    // Both ends can come up: between(2, 5) with a roll of 0.5 gives 2 + 2 = 4.
    return low + Math.floor(this.roll() * (high - low + 1));
  }

  chance(share: number): boolean {
    return this.roll() < share;
  }

  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.roll() * list.length)];
  }

  some<T>(list: readonly T[], count: number): T[] {
    // Works on a copy, because splice takes out what was drawn.
    const left = [...list];
    return Array.from({ length: Math.min(count, left.length) }, () =>
      left.splice(Math.floor(this.roll() * left.length), 1),
    ).flat();
  }
}
