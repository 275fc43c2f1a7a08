import ExpoModulesCore

private let APN_TOKEN = "apnTokenGetSuccess"

public class TovEventEmitterModule: Module {
  private var observer: NSObjectProtocol?

  public func definition() -> ModuleDefinition {
    Name("TovEventEmitter")

    Events(APN_TOKEN)

    OnStartObserving {
      self.observer = NotificationCenter.default.addObserver(
        forName: .deviceTokenCame, object: nil, queue: nil
      ) { [weak self] _ in self?.sendToken() }
      self.sendToken()
    }

    OnStopObserving {
      if let observer = self.observer {
        NotificationCenter.default.removeObserver(observer)
      }
      self.observer = nil
    }
  }

  private func sendToken() {
    if let token = LaunchSubscriber.deviceToken {
      sendEvent(APN_TOKEN, ["apnToken": token])
    }
  }
}
