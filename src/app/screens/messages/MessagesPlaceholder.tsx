/*
 * Draws eight rows in the outline of a conversation, both for the first load and under the list
 * while more are fetched.
 */
import { View } from 'react-native';

import { Box, Line, RowHolder } from '@/app/components/waiting/placeholders';

export const MessagesPlaceholder = () => (
  <View testID="messages-placeholder">
    {Array.from({ length: 8 }, (_, i) => (
      <RowHolder key={i}>
        <Box borderRadius={25} marginRight={12} size={50} />
        <View>
          <Line marginTop={0} width={120} />
          <Line height={10} width={200} />
        </View>
      </RowHolder>
    ))}
  </View>
);
