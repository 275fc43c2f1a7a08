import ExpoModulesCore

/// The root follows `<StatusBar>`, but react-native-screens has the system ask its own screens, which know nothing of it.
extension ExpoRootViewController {
  open override var childForStatusBarStyle: UIViewController? { nil }
  open override var childForStatusBarHidden: UIViewController? { nil }
}
