import { View } from 'react-native';

import { Back } from '@/app/components/Back';
import { Row } from '@/app/components/containers';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { Box, Line } from '@/app/components/waiting/placeholders';

import { onPressBack } from '../use-chat-actions';

/** The header while the partner isn't known yet; its way back works. */
export const HeaderPlaceholder = () => (
  <DefaultHeader
    left={
      <Row style={{ gap: 12 }}>
        <Back onPress={onPressBack} testID="back-btn" />
        <Row>
          <Box borderRadius={8} marginRight={8} size={40} />
          <View>
            <Line height={16} marginTop={0} width={80} />
            <Line height={8} marginTop={6} width={60} />
          </View>
        </Row>
      </Row>
    }
    right={null}
  />
);
