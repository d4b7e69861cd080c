/** Writes numbers bit by bit, in the forms that H.264 knows. */
export class BitWriter {
  private readonly bytes: number[] = [];
  private free = 0;

  /** `width` bits, the highest first. */
  fixed(value: number, width: number): this {
    for (let place = width - 1; place >= 0; place -= 1) {
      if (this.free === 0) {
        this.bytes.push(0);
        this.free = 8;
      }
      this.free -= 1;
      const last = this.bytes.length - 1;
      this.bytes[last] = (this.bytes[last] ?? 0) | (((value >> place) & 1) << this.free);
    }
    return this;
  }

  flags(...values: (0 | 1)[]): this {
    for (const value of values) this.fixed(value, 1);
    return this;
  }

  /** Small numbers take few bits. */
  short(...values: number[]): this {
    for (const value of values) this.fixed(value + 1, 2 * Math.floor(Math.log2(value + 1)) + 1);
    return this;
  }

  /** Whole bytes, after the rest of the last one. */
  raw(bytes: Uint8Array): this {
    this.free = 0;
    for (const byte of bytes) this.bytes.push(byte);
    return this;
  }

  /** Closes with a one, and zeros to the next byte. */
  end(): Uint8Array {
    this.flags(1);
    return Uint8Array.from(this.bytes);
  }
}
