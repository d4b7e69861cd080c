import { MMKVStorageService } from '@/core/storage/mmkv-storage-service';
import { CouponSettingsService } from './coupon-settings-service';
import { FavoriteAmountsService } from './favorite-amounts-service';
import { QuickBetService } from './quick-bet-service';

/** A start of the app on the same phone. */
const start = () => {
  const storage = new MMKVStorageService();
  storage.init();
  const services = {
    amounts: new FavoriteAmountsService(storage),
    coupon: new CouponSettingsService(storage),
    quickBet: new QuickBetService(storage),
  };
  for (const service of Object.values(services)) service.init();
  return services;
};

it('keeps over a restart, and when it begins anew with another account, what the user chose', () => {
  const first = start();
  first.coupon.toggleWarnClearing();
  first.coupon.toggleRememberAmount();
  first.coupon.setLastAmount(12.5);
  first.quickBet.toggleQuickBet();
  first.quickBet.setQuickBetAmount(2.5);
  first.amounts.setAmountType('PERCENTAGE');
  first.amounts.removeAmount(0);
  first.quickBet.init();

  for (const { coupon, quickBet, amounts } of [first, start()]) {
    expect([coupon.isWarnClearing, coupon.isRememberAmount, coupon.lastAmount]).toEqual([false, true, 12.5]);
    expect([quickBet.isQuickBetEnable, quickBet.quickBetAmount]).toEqual([true, 2.5]);
    expect([amounts.amountType, amounts.amounts.PERCENTAGE]).toEqual(['PERCENTAGE', [10, 25, 50]]);
  }
});

it('keeps the favourite amounts rising, and takes nothing that is no stake or there already', () => {
  const { amounts } = start();
  amounts.setAmountType('CURRENCY');
  for (const amount of [250, 0, -5, Number.NaN, 500, 0.5]) amounts.addAmount(amount);
  expect(amounts.amounts.CURRENCY).toEqual([0.5, 100, 250, 500, 1000, 5000]);
});
