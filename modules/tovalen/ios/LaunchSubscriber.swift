import ExpoModulesCore
import WebEngage

internal extension Notification.Name {
  static let deviceTokenCame = Notification.Name("TovalenDeviceTokenCame")
}

public class LaunchSubscriber: ExpoAppDelegateSubscriber {
  /// The token may come before the script listens.
  internal private(set) static var deviceToken: String?

  public func application(
    _ application: UIApplication,
    didFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    if Bundle.main.object(forInfoDictionaryKey: "WEGLicenseCode") != nil {
      WebEngage.sharedInstance().application(application, didFinishLaunchingWithOptions: launchOptions ?? [:])
    }
    application.registerForRemoteNotifications()
    return true
  }

  public func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    Self.deviceToken = deviceToken.map { String(format: "%02x", $0) }.joined()
    NotificationCenter.default.post(name: .deviceTokenCame, object: nil)
  }
}
