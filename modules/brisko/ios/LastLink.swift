import Foundation

/**
 * The last link that opened the app, until the script takes it. React Native only reports a link that started the
 * script, or that arrives while the script listens. But an arrival may have started it, and it goes on when iOS closes
 * the app's window. Everything here runs on the main thread.
 */
enum LastLink {
  static var url: URL?

  /// Returns each link only once.
  static func take() -> String? {
    defer { url = nil }
    return url?.absoluteString
  }
}
