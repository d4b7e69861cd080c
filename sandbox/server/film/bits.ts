/** Writes numbers bit by bit, in the formats of H.264. */
export class BitWriter {
  private readonly bytes: number[] = [];
  private free = 0;

  /** Writes a number with `width` bits, highest bit first. */
  fixed(value: number, width: number): this {
    for (let index = width - 1; index >= 0; index -= 1) {
      if (this.free === 0) {
        this.bytes.push(0);
        this.free = 8;
      }
      this.free -= 1;
      const last = this.bytes.length - 1;
      this.bytes[last] = (this.bytes[last] ?? 0) | (((value >> index) & 1) << this.free);
    }
    return this;
  }

  flags(...values: (0 | 1)[]): this {
    for (const value of values) this.fixed(value, 1);
    return this;
  }

  /** Writes numbers as Exp-Golomb codes, which are short for small numbers: 0 needs one bit, 1 and 2 need three. */
  short(...values: number[]): this {
    for (const value of values) this.fixed(value + 1, 2 * Math.floor(Math.log2(value + 1)) + 1);
    return this;
  }

  /**
   * Appends whole bytes. If the data written before ends in the middle of a byte, the rest of that byte is filled with
   * zeros.
   */
  raw(bytes: Uint8Array): this {
    this.free = 0;
    for (const byte of bytes) this.bytes.push(byte);
    return this;
  }

  /** Ends the data with a bit of value 1 and fills the last byte with zeros. */
  end(): Uint8Array {
    this.flags(1);
    return Uint8Array.from(this.bytes);
  }
}
