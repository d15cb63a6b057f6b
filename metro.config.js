// One configuration for the phones' bundles and for the browser host.
const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const base = getDefaultConfig(__dirname);
const shim = (file) => path.join(__dirname, 'host/web/shims', file);

// What stands in a browser for the native side of a library.
const inBrowser = {
  'react-native': shim('react-native.ts'),
  'react-native/asset-registry': 'react-native-web/asset-registry',
  '@react-native/assets-registry/registry': 'react-native-web/asset-registry',
  'react-native-webview': shim('webview.tsx'),
  'lottie-react-native': shim('lottie.tsx'),
  '@shopify/flash-list': shim('flash-list.tsx'),
  'react-native-linear-gradient': shim('linear-gradient.tsx'),
  '@sbaiahmed1/react-native-blur': shim('blur.tsx'),
  'react-native-device-info': shim('device-info.ts'),
  'react-native-blob-util': shim('blob-util.ts'),
  'react-native-share': shim('share.ts'),
  'react-native-keyboard-controller': shim('keyboard-controller.tsx'),
  'react-native-contacts': shim('contacts.ts'),
  'react-native-permissions': shim('permissions.ts'),
  './useBackButton': path.join(__dirname, 'node_modules/@react-navigation/native/lib/module/useBackButton.native.js'), // a phone's back button leaves a page
};

/** A stand-in itself may ask for the library that it completes. */
const standIn = (name, askedBy) => (inBrowser[name] === askedBy ? name : (inBrowser[name] ?? name));

module.exports = mergeConfig(base, {
  cacheStores: ({ FileStore }) => [new FileStore({ root: path.join(__dirname, '.cache/metro') })],
  transformer: { babelTransformerPath: require.resolve('./scripts/metro-transformer.js'), unstable_allowRequireContext: true },
  resolver: {
    assetExts: base.resolver.assetExts.filter((extension) => extension !== 'svg'),
    sourceExts: [...base.resolver.sourceExts, 'svg'],
    platforms: ['android', 'ios', 'web'],
    resolveRequest: (context, name, platform) =>
      platform === 'web'
        ? context.resolveRequest({ ...context, preferNativePlatform: false }, standIn(name, context.originModulePath), platform)
        : context.resolveRequest(context, name, platform),
  },
  serializer: {
    getPolyfills: (options) => (options.platform === 'web' ? [] : base.serializer.getPolyfills(options)),
  },
});
