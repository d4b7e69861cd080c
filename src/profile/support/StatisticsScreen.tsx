import { selectConfig } from '@/core/config';
import { useAppSelector } from '@/core/store';
import { TitledPage } from '../page/TitledPage';
import { PartnerPage } from './PartnerPage';

/** Results and league tables, which are web pages of the statistics service. */
export const StatisticsScreen = () => {
  const uri = useAppSelector(selectConfig).BETRADAR_STATISTICS_URL;
  return <TitledPage title="statistics">{!!uri && <PartnerPage uri={uri} />}</TitledPage>;
};
