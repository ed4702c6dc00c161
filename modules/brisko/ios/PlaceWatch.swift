import CoreLocation
import ExpoModulesCore
import UIKit

/**
 * Runs a task when the phone enters or leaves a place. The library's own geofencing doesn't ask iOS for the time
 * that the script needs on a weak connection.
 */
final class PlaceWatch: NSObject, EXTaskConsumerInterface, CLLocationManagerDelegate {
  var task: EXTaskInterface?
  private var manager: CLLocationManager?
  private var sides: [String: CLRegionState] = [:]
  private var awake = UIBackgroundTaskIdentifier.invalid
  private var events = 0

  func taskType() -> String {
    return "places"
  }

  func didRegisterTask(_ task: EXTaskInterface) {
    self.task = task
    watch()
  }

  @objc(setOptions:)
  func setOptions(_ options: [AnyHashable: Any]) {
    watch()
  }

  func didUnregister() {
    EXUtilities.performSynchronously {
      self.manager?.monitoredRegions.forEach { self.manager?.stopMonitoring(for: $0) }
      self.manager = nil
      self.task = nil
    }
  }

  /// Called when the script has handled an event.
  func didFinish() {
    DispatchQueue.main.async {
      self.events = max(self.events - 1, 0)
      if self.events == 0 {
        self.endBackgroundTask()
      }
    }
  }

  /// Monitors the places of the latest list and no others. iOS keeps them when the phone restarts.
  private func watch() {
    EXUtilities.performSynchronously {
      let manager = self.manager ?? CLLocationManager()
      self.manager = manager
      self.sides = [:]
      manager.delegate = self
      let places = (self.task?.options?["places"] as? [[String: Any]] ?? []).compactMap(region(of:))
      let names = Set(places.map { $0.identifier })
      for old in manager.monitoredRegions where !names.contains(old.identifier) {
        manager.stopMonitoring(for: old)
      }
      for place in places {
        manager.startMonitoring(for: place)
        manager.requestState(for: place)
      }
    }
  }

  // MARK: - CLLocationManagerDelegate

  /// Called for each crossing, and once for each new place.
  func locationManager(_ manager: CLLocationManager, didDetermineState state: CLRegionState, for region: CLRegion) {
    guard state != .unknown, sides[region.identifier] != state else {
      return
    }
    sides[region.identifier] = state
    let data: [String: Any] = [
      "eventType": state == .inside ? 1 : 2,
      "region": ["identifier": region.identifier]
    ]
    tell(data, nil)
  }

  func locationManager(_ manager: CLLocationManager, monitoringDidFailFor region: CLRegion?, withError error: Error) {
    tell(nil, error)
  }

  // MARK: - Time for the script

  /// iOS gives a closed app some ten seconds. On a weak connection that is too short to send a timer's start,
  /// so this asks for more.
  private func tell(_ data: [String: Any]?, _ error: Error?) {
    guard let task else {
      return
    }
    events += 1
    if awake == .invalid {
      awake = UIApplication.shared.beginBackgroundTask(withName: "Arrivals and departures") { [weak self] in
        self?.endBackgroundTask()
      }
    }
    task.execute(withData: data, withError: error)
  }

  private func endBackgroundTask() {
    events = 0
    guard awake != .invalid else {
      return
    }
    UIApplication.shared.endBackgroundTask(awake)
    awake = .invalid
  }
}

private func region(of place: [String: Any]) -> CLCircularRegion? {
  guard let name = place["identifier"] as? String,
    let latitude = place["latitude"] as? NSNumber,
    let longitude = place["longitude"] as? NSNumber,
    let radius = place["radius"] as? NSNumber else {
    return nil
  }
  let center = CLLocationCoordinate2D(latitude: latitude.doubleValue, longitude: longitude.doubleValue)
  return CLCircularRegion(center: center, radius: radius.doubleValue, identifier: name)
}
