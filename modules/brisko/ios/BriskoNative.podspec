Pod::Spec.new do |s|
  s.name           = 'BriskoNative'
  s.version        = '1.0.0'
  s.summary        = 'What the app needs of an iPhone and no library does'
  s.license        = 'UNLICENSED'
  s.author         = 'Brisko'
  s.homepage       = 'https://brisko.example'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'
  s.dependency 'ExpoNotifications'
  s.dependency 'FirebaseCore', '~> 12.0'
  s.dependency 'FirebaseMessaging', '~> 12.0'
  # Firebase's Swift code needs modular headers of these pods, which only direct dependencies get.
  s.dependency 'FirebaseABTesting'
  s.dependency 'FirebaseInstallations'
  s.dependency 'GoogleUtilities'
  s.dependency 'RNFBApp'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
