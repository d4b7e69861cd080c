import { Image, StyleSheet } from 'react-native';
import picture from '@/assets/images/bonus-coupons/Promotion_banner_design.png';
import archivePicture from '@/assets/images/bonus-coupons/Promotion_banner_design_archive.png';
import { AppliedCouponStatus } from '@/core/wire';

const { Used, Expired } = AppliedCouponStatus;

export const CouponPicture = ({ status, curved }: { status: AppliedCouponStatus; curved?: boolean }) => {
  const isOver = status === Used || status === Expired;
  return (
    <Image
      source={isOver ? archivePicture : picture}
      alt=""
      style={[styles.picture, curved && styles.curved]}
    />
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', height: 'auto', aspectRatio: 1074 / 480 },
  curved: { borderRadius: 16 },
});
