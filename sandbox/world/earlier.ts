/**
 * Stores earlier versions of bets and payments. The simulated server needs them to send outdated lists, as real servers
 * sometimes do.
 */
export class Earlier<All extends object> {
  private readonly versions = new WeakMap<All, { until: number; record: All }[]>();

  /**
   * Stores the current version of a bet or payment. Call this before each change, so that the simulated server can send
   * outdated lists, as real servers sometimes do.
   */
  keep(record: All, now: number): void {
    const versions = this.versions.get(record) ?? [];
    versions.push({ until: now, record: structuredClone(record) });
    this.versions.set(record, versions);
  }

  at<T extends All>(record: T, time: number): T {
    const version = this.versions.get(record)?.find(({ until }) => until > time);
    return version ? (version.record as T) : record;
  }
}
