import { useEffect, useState, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { STYLES } from '@/app/theme';
import { loadSharedCode, renewOutdatedPage } from '@/platform/code';

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center' },
});

const Waiting = () => (
  <View style={styles.waiting} testID="feature-waiting">
    <LoadingMaterialIndicator color={STYLES.GREEN_500} />
  </View>
);

/**
 * A feature whose code comes when it is needed. Not `React.lazy`: that keeps a failed fetch for
 * good, and holds its placeholder for 300 ms however soon the code is there.
 */
export function lazyFeature<Module extends object>(
  fetchCode: () => Promise<Module>,
  sharedCode?: 'first',
) {
  let loaded: Module | undefined;
  const isLoaded = () => Boolean(loaded);
  const load = async () => (loaded ??= await loadSharedCode(sharedCode).then(fetchCode));

  function useModule() {
    const [state, setState] = useState<{ module?: Module; error?: unknown }>({ module: loaded });
    useEffect(() => {
      if (state.module) return;
      load()
        .catch(renewOutdatedPage)
        .then(
          (module) => setState({ module }),
          (error) => setState({ error }),
        );
    }, [state.module]);
    // The boundary above offers to try again, which fetches again.
    if (state.error) throw state.error;
    return state.module;
  }

  /** One of the feature's components; `placeholder` stands in its place while the code comes. */
  function component<Name extends keyof Module>(name: Name, placeholder: ReactNode = <Waiting />) {
    function Fetched(props: object) {
      const Component = useModule()?.[name] as ComponentType | undefined;
      return Component ? <Component {...props} /> : placeholder;
    }
    return Object.assign(Fetched, { load }) as Module[Name];
  }

  return { isLoaded, load, component };
}
