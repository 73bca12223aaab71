let loading: Promise<void> | undefined;

function runScript(src: string) {
  const script = Object.assign(document.createElement('script'), { src });
  return new Promise<void>((resolve, reject) => {
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`Network error: ${src}`));
    document.head.append(script);
  }).finally(() => script.remove());
}

/**
 * The bundler puts whatever two later files both need into one script, which the build takes out
 * of the page (scripts/finish-page.mjs). It has to be there before any `import()` of code.
 */
export async function loadSharedCode() {
  const address = document.querySelector<HTMLMetaElement>('meta[name=shared-code]')?.content;
  if (!address) return;
  await (loading ??= runScript(address).catch((error) => {
    loading = undefined;
    throw error;
  }));
}
