import { demoPassword } from '../stand-in/members.ts';

const blocked = (permission) =>
  `<uses-permission android:name="${permission}" tools:node="remove"/>`;

const release = { lacks: [demoPassword, 'startDevelopment'] };

/**
 * What the written projects and bundles have to hold, and what they may not: no phone says that a
 * setting has gone. By file; a star stands for any part of a name.
 */
export const phoneExpectations = {
  'android/app/src/main/AndroidManifest.xml': {
    has: [
      'android:allowBackup="false"',
      'android:dataExtractionRules="@xml/data_extraction_rules"',
      blocked('android.permission.SYSTEM_ALERT_WINDOW'),
      blocked('com.google.android.gms.permission.AD_ID'),
      '"android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"',
    ],
  },
  'android/app/src/main/res/xml/data_extraction_rules.xml': {
    has: ['<cloud-backup><exclude domain="root"', '<device-transfer><exclude domain="root"'],
  },
  'android/app/src/main/java/**/MainActivity.kt': { has: ['setIntent(intent)'] },
  'android/app/proguard-rules.pro': {
    has: ['-keepnames class * extends expo.modules.kotlin.exception.CodedException'],
  },
  'android/build.gradle': { has: ['ext.jcenter = {}'] },
  'ios/*/AppDelegate.swift': {
    has: [
      'FirebaseApp.configure()',
      'documents.setResourceValues(withoutBackup)',
      'URLCache(memoryCapacity: 0, diskCapacity: 0',
    ],
  },
  'ios/*/Info.plist': {
    has: ['<key>DTXAutoStart</key>\n    <false/>', 'NSPhotoLibraryAddUsageDescription'],
    // The texts that libraries bring along.
    lacks: ['Allow $(PRODUCT_NAME)', 'NSMotionUsageDescription'],
  },
  'ios/*/Supporting/ar.lproj/InfoPlist.strings': {
    has: [
      'NSCameraUsageDescription',
      'NSPhotoLibraryAddUsageDescription',
      'NSLocationWhenInUseUsageDescription',
    ],
  },
  'ios/Podfile': { has: ['$RNFirebaseAnalyticsWithoutAdIdSupport = true'] },
  'dist/android/_expo/static/js/android/*.hbc': release,
  'dist/ios/_expo/static/js/ios/*.hbc': release,
  'dist/web/_expo/static/js/web/*.js': release,
};
