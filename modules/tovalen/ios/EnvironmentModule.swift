import ExpoModulesCore

public class EnvironmentModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Environment")

    Constant("BUILD_TYPE") { info("TovalenBuildType") ?? "DEBUG" }
    Constant("SIGN_IN_KITS") { info("TovalenSignInKits") ?? "" }
    Constant("APP_ID") { info("CFBundleIdentifier") ?? "" }
    Constant("APP_VERSION") { info("CFBundleShortVersionString") ?? "" }
    Constant("APP_VERSION_NUMBER") { Int(info("CFBundleVersion") ?? "") ?? 0 }
  }
}

private func info(_ key: String) -> String? {
  Bundle.main.object(forInfoDictionaryKey: key) as? String
}
