import ExpoModulesCore
import Security

internal final class BadPublicKeyException: Exception {
  override var reason: String {
    "The public key can't be read"
  }
}

internal final class EncryptionFailedException: GenericException<String> {
  override var reason: String {
    "The text can't be encrypted: \(param)"
  }
}

public class RsaEncryptionModule: Module {
  public func definition() -> ModuleDefinition {
    Name("RsaEncryption")

    AsyncFunction("encrypt") { (publicKeyBase64: String, text: String) -> String in
      let key = try publicKey(publicKeyBase64)
      var error: Unmanaged<CFError>?
      // Both the digest and the mask use SHA-256 under this name.
      guard let sealed = SecKeyCreateEncryptedData(key, .rsaEncryptionOAEPSHA256, Data(text.utf8) as CFData, &error) else {
        throw EncryptionFailedException(error?.takeRetainedValue().localizedDescription ?? "")
      }
      return (sealed as Data).base64EncodedString()
    }
  }
}

private func publicKey(_ base64: String) throws -> SecKey {
  let attributes = [kSecAttrKeyType: kSecAttrKeyTypeRSA, kSecAttrKeyClass: kSecAttrKeyClassPublic] as CFDictionary
  guard
    let info = Data(base64Encoded: base64, options: .ignoreUnknownCharacters),
    let inner = bareKey(in: [UInt8](info)),
    let key = SecKeyCreateWithData(Data(inner) as CFData, attributes, nil)
  else {
    throw BadPublicKeyException()
  }
  return key
}

/// The system reads the bare key only, not the SubjectPublicKeyInfo around it:
/// a sequence of the algorithm's name and of a bit string, whose first byte counts unused bits.
private func bareKey(in info: [UInt8]) -> ArraySlice<UInt8>? {
  guard
    let (fields, _) = derValue(info[...], tag: 0x30),
    let (_, rest) = derValue(fields, tag: 0x30),
    let (bits, _) = derValue(rest, tag: 0x03)
  else {
    return nil
  }
  return bits.dropFirst()
}

/// The content of the first value, and what follows it.
private func derValue(_ bytes: ArraySlice<UInt8>, tag: UInt8) -> (ArraySlice<UInt8>, ArraySlice<UInt8>)? {
  guard bytes.first == tag, let short = bytes.dropFirst().first else {
    return nil
  }
  var rest = bytes.dropFirst(2)
  var length = Int(short)
  if short >= 0x80 {
    let size = Int(short & 0x7f)
    guard size <= 4, rest.count >= size else {
      return nil
    }
    length = rest.prefix(size).reduce(0) { $0 << 8 | Int($1) }
    rest = rest.dropFirst(size)
  }
  guard rest.count >= length else {
    return nil
  }
  return (rest.prefix(length), rest.dropFirst(length))
}
