import { View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Span } from '@/app/components/text';
import { getOnlineStateStyle } from '@/app/helpers/connection';
import { STYLES } from '@/app/theme';
import { device } from '@/platform/device';

import { shortenVersion } from './rules';

/** The app's version, and a dot for its line to the chat server. */
export function StatusLine() {
  const isConnected = useSelector((state: ApplicationState) => state.signin.isConnectedInRealTime);
  return (
    <Row justifyContent="center">
      <View style={[getOnlineStateStyle(isConnected), DOT]} />
      <Span color={STYLES.NEUTRAL_BLUE_700} size={12}>
        {`Version ${shortenVersion(device.version)}`}
      </Span>
    </Row>
  );
}

const DOT = { marginLeft: 0, marginRight: 10 };
