Pod::Spec.new do |s|
  s.name           = 'TovalenNative'
  s.version        = '1.0.0'
  s.summary        = "The app's own native code"
  s.author         = 'Mirelund'
  s.homepage       = 'https://mirelund.example'
  s.license        = 'UNLICENSED'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'
  s.dependency 'FBSDKCoreKit'
  s.dependency 'FirebaseCore'
  s.dependency 'WebEngage', '>= 6.16.1', '< 7'
  s.dependency 'react-native-appsflyer'

  s.source_files = '**/*.{h,m,swift}'
  s.pod_target_xcconfig = {
    'DEFINES_MODULE' => 'YES',
    # The attribution service's module names its headers without their folder.
    'HEADER_SEARCH_PATHS' => '"$(PODS_ROOT)/Headers/Public/react-native-appsflyer"'
  }
end
