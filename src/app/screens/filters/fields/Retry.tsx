import { Row } from '@/app/components/containers';
import { Link } from '@/app/components/Link';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { shared } from '../styles';

/** One line in the place of an answer that didn't come. */
export function Retry({ onPress, testID }: { onPress: () => void; testID: string }) {
  const { getDico } = useDictionary();
  return (
    <Row style={shared.stack}>
      <Span role="alert" style={shared.grow}>
        {getDico('error_try_again')}
      </Span>
      <Link onPress={onPress} testID={testID} text={getDico('refresh_maintenance')} />
    </Row>
  );
}
