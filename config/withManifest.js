const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { addMetaDataItemToMainApplication, getMainActivityOrThrow, getMainApplicationOrThrow } =
  AndroidConfig.Manifest;

module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = getMainApplicationOrThrow(mod.modResults);
    // On a phone in Arabic or Hebrew, Android would mirror the app, English as it is: "$500" reads "005$".
    const { $: attributes } = application;
    attributes['android:supportsRtl'] = 'false';
    const replaced = attributes['tools:replace']?.split(',') ?? [];
    attributes['tools:replace'] = [...new Set([...replaced, 'android:supportsRtl'])].join(',');
    // The app follows a push's link itself. OneSignal would hand it to the browser, and not open the app.
    addMetaDataItemToMainApplication(application, 'com.onesignal.suppressLaunchURLs', 'true');
    // Android 16 turns the pages on their side on tablets and unfolded phones, unless the app asks it not
    // to. It stops listening once the app targets API level 37.
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    application.property = [{ $: { 'android:name': name, 'android:value': 'true' } }];
    // Otherwise Android starts the app afresh when a keyboard is connected, and what was typed is lost.
    const activity = getMainActivityOrThrow(mod.modResults).$;
    const changes = activity['android:configChanges'].split('|');
    activity['android:configChanges'] = [...new Set([...changes, 'navigation'])].join('|');
    return mod;
  });
