package com.mirelund.tovalen

import android.util.Base64
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.security.KeyFactory
import java.security.spec.MGF1ParameterSpec
import java.security.spec.X509EncodedKeySpec
import javax.crypto.Cipher
import javax.crypto.spec.OAEPParameterSpec
import javax.crypto.spec.PSource

/** "OAEPWithSHA-256..." alone would leave SHA-1 in the mask. */
private val OAEP_SHA256 = OAEPParameterSpec("SHA-256", "MGF1", MGF1ParameterSpec.SHA256, PSource.PSpecified.DEFAULT)

class RsaEncryptionModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("RsaEncryption")

    AsyncFunction("encrypt") { publicKeyBase64: String, text: String ->
      val info = X509EncodedKeySpec(Base64.decode(publicKeyBase64, Base64.DEFAULT))
      val cipher = Cipher.getInstance("RSA/ECB/OAEPPadding")
      cipher.init(Cipher.ENCRYPT_MODE, KeyFactory.getInstance("RSA").generatePublic(info), OAEP_SHA256)
      Base64.encodeToString(cipher.doFinal(text.toByteArray(Charsets.UTF_8)), Base64.NO_WRAP)
    }
  }
}
