import { CodeGenerator, type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

/** Android sends no payment twice by itself: see `SentOnceClientFactory.java`. */
const withRequestsSentOnce: ConfigPlugin = (config) =>
  withMainApplication(config, (application) => {
    application.modResults.contents = CodeGenerator.mergeContents({
      src: application.modResults.contents,
      tag: 'requests-sent-once',
      anchor: /^ +loadReactNative\(this\)/,
      offset: 0,
      newSrc:
        '    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory(network.SentOnceClientFactory(this))',
      comment: '//',
    }).contents;
    return application;
  });

export default withRequestsSentOnce;
