import ExpoModulesCore

/**
 What waits to be sent belongs to one phone: copied to the next one by a backup, it would be sent twice.
 */
public class BriskoAppDelegate: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    didFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    guard let documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask).first else {
      return true
    }
    // The app's databases, and the files that belong to what waits.
    for name in ["SQLite", "kept"] {
      var folder = documents.appendingPathComponent(name, isDirectory: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      do {
        try FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
        try folder.setResourceValues(values)
      } catch {
        NSLog("[Brisko] %@ stays in backups: %@", name, error.localizedDescription)
      }
    }
    return true
  }
}
