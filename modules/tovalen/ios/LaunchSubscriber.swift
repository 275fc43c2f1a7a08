import ExpoModulesCore
import FBSDKCoreKit
import FirebaseCore
import WebEngage
// As a framework it can't be imported: app.json has it linked as a library.
import react_native_appsflyer

internal extension Notification.Name {
  static let deviceTokenCame = Notification.Name("TovalenDeviceTokenCame")
}

/// What has to happen while the app starts, before any script runs.
public class LaunchSubscriber: ExpoAppDelegateSubscriber {
  /// The token may come before the script listens.
  internal private(set) static var deviceToken: String?

  public func application(
    _ application: UIApplication,
    didFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    if Bundle.main.path(forResource: "GoogleService-Info", ofType: "plist") != nil && FirebaseApp.app() == nil {
      FirebaseApp.configure()
    }
    if Bundle.main.object(forInfoDictionaryKey: "WEGLicenseCode") != nil {
      // Left to itself the kit asks at the first start whether it may send messages. The app asks when the chat opens.
      WebEngage.sharedInstance().application(
        application,
        didFinishLaunchingWithOptions: launchOptions ?? [:],
        notificationDelegate: nil,
        autoRegister: false
      )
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

  public func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    // Other apps answer a sign-in by opening an address as well, with its token in it.
    if url.scheme == "pendra" {
      AppsFlyerAttribution.shared().handleOpen(url, options: options)
    }
    if url.scheme?.hasPrefix("fb") == true {
      // The system may have closed the app meanwhile: nothing else starts this kit before a sign-in.
      ApplicationDelegate.shared.initializeSDK()
      return ApplicationDelegate.shared.application(app, open: url, options: options)
    }
    // The attribution service only looks at links: false leaves them to the app.
    return false
  }

  public func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    AppsFlyerAttribution.shared().continue(userActivity, restorationHandler: nil)
    return false
  }
}
