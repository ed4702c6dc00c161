import ExpoNotifications
import UIKit
import UserNotifications

/**
 * The notification library reports a press on a button to iOS as handled before the script has loaded, and iOS
 * may then suspend a closed app. So each press is stored with its time, and a background task keeps the app
 * running. A press that still isn't handled waits for the next start. Everything here runs on the main thread.
 */
final class ButtonPresses: NotificationDelegate {
  static let shared = ButtonPresses()
  static let pressed = Notification.Name("brisko.buttonPressed")

  private let key = "brisko.buttonPresses"
  private var task = UIBackgroundTaskIdentifier.invalid

  func didReceive(_ response: UNNotificationResponse, completionHandler: @escaping () -> Void) -> Bool {
    let button = response.actionIdentifier
    if button == UNNotificationDefaultActionIdentifier || button == UNNotificationDismissActionIdentifier {
      return false
    }
    let request = response.notification.request
    let press: [String: Any] = [
      "id": request.identifier,
      "button": button,
      "at": Date().timeIntervalSince1970 * 1000,
      "data": text(of: request.content.userInfo)
    ]
    UserDefaults.standard.set(noted + [press], forKey: key)
    holdAwake()
    NotificationCenter.default.post(name: Self.pressed, object: nil)
    // The library handles the press as usual.
    return false
  }

  /// Returns each press only once.
  func take() -> [[String: Any]] {
    let taken = noted
    UserDefaults.standard.removeObject(forKey: key)
    return taken
  }

  func endBackgroundTask() {
    guard task != .invalid else {
      return
    }
    UIApplication.shared.endBackgroundTask(task)
    task = .invalid
  }

  private var noted: [[String: Any]] {
    return UserDefaults.standard.array(forKey: key) as? [[String: Any]] ?? []
  }

  private func text(of data: [AnyHashable: Any]) -> String {
    guard JSONSerialization.isValidJSONObject(data),
      let json = try? JSONSerialization.data(withJSONObject: data) else {
      return "{}"
    }
    return String(decoding: json, as: UTF8.self)
  }

  private func holdAwake() {
    guard task == .invalid else {
      return
    }
    task = UIApplication.shared.beginBackgroundTask(withName: "A notice's button") { [weak self] in
      self?.tellOfDelay()
      self?.endBackgroundTask()
    }
  }

  private func tellOfDelay() {
    let content = UNMutableNotificationContent()
    content.title = "Open Brisko to update your timer"
    content.body = "It will count from when you pressed."
    let request = UNNotificationRequest(identifier: "brisko.buttonDelay", content: content, trigger: nil)
    UNUserNotificationCenter.current().add(request)
  }
}
