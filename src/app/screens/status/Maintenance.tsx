import { usePreventRemove } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';

import { checkMaintenanceAction, type ApplicationState } from '@dmrdev/valtry';
import { selectIsDown } from '@/app/service/is-down';

import { useDictionary } from '../../hooks/use-dictionary';
import { useOnChange } from '../../hooks/use-on-change';
import { NavigationService } from '../../navigation/navigation-service';
import { MaintenancePicture } from './pictures';
import { StatusPage } from './StatusPage';

function leave() {
  NavigationService.goBack();
  // A call that was interrupted is over.
  if (NavigationService.container.getCurrentRoute()?.name !== 'Call') return;
  NavigationService.navigate('MainTab', { screen: 'Messages' }, { pop: true });
}

/** The service is down; the member returns to where they were as soon as a check says otherwise. */
export function Maintenance() {
  const dispatch = useDispatch();
  const { getDico } = useDictionary();
  const isDown = useSelector(selectIsDown);
  const { isFetching, data, error } = useSelector(
    (state: ApplicationState) => state.checkMaintenance,
  );
  usePreventRemove(isDown, () => {});
  useOnChange(isFetching, (wasFetching) => {
    if (wasFetching && data && !error) leave();
  });
  return (
    <StatusPage
      Picture={MaintenancePicture}
      title={getDico('subTitle_maintenance')}
      paragraphs={[getDico('title_maintenance')]}
      button={{
        label: getDico('refresh_maintenance'),
        isLoading: isFetching,
        onPress: () => dispatch(checkMaintenanceAction(true)),
      }}
      testID="maintenance"
    />
  );
}
