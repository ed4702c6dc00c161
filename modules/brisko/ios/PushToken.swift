import ExpoModulesCore
import FirebaseCore
import FirebaseMessaging
import UIKit

/// The token by which Apple's push service finds this phone. Everything here runs on the main thread.
enum PushToken {
  private static var waiting: [Promise] = []

  /// Builds without the push service's file get no push messages.
  static func begin() {
    if Bundle.main.url(forResource: "GoogleService-Info", withExtension: "plist") != nil {
      FirebaseApp.configure()
    }
  }

  static func ask(_ promise: Promise) {
    waiting.append(promise)
    UIApplication.shared.registerForRemoteNotifications()
  }

  static func came(_ token: Data) {
    if FirebaseApp.app() != nil {
      Messaging.messaging().apnsToken = token
    }
    let text = token.map { String(format: "%02x", $0) }.joined()
    answer { $0.resolve(text) }
  }

  static func failed(_ error: Error) {
    answer { $0.reject(error) }
  }

  private static func answer(_ tell: (Promise) -> Void) {
    let all = waiting
    waiting = []
    all.forEach(tell)
  }
}
