import ExpoModulesCore
import FirebaseCore
import FirebaseMessaging

// Missing on simulators.
#if canImport(ProximityReader)
import ProximityReader
#endif

public class BriskoModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Brisko")

    Events(onButtonPress)

    OnStartObserving {
      NotificationCenter.default.addObserver(
        self,
        selector: #selector(self.buttonPressed),
        name: ButtonPresses.pressed,
        object: nil
      )
    }

    OnStopObserving {
      NotificationCenter.default.removeObserver(self, name: ButtonPresses.pressed, object: nil)
    }

    AsyncFunction("takeButtonPresses") { () -> [[String: Any]] in
      return ButtonPresses.shared.take()
    }
    .runOnQueue(.main)

    AsyncFunction("endBackgroundTask") {
      ButtonPresses.shared.endBackgroundTask()
    }
    .runOnQueue(.main)

    AsyncFunction("takeLink") { () -> String? in
      return LastLink.take()
    }
    .runOnQueue(.main)

    AsyncFunction("pushToken") { (promise: Promise) in
      PushToken.ask(promise)
    }
    .runOnQueue(.main)

    AsyncFunction("subscribeToTopic") { (topic: String, promise: Promise) in
      try messaging().subscribe(toTopic: topic) { error in
        settle(promise, error)
      }
    }
    .runOnQueue(.main)

    AsyncFunction("unsubscribeFromTopic") { (topic: String, promise: Promise) in
      try messaging().unsubscribe(fromTopic: topic) { error in
        settle(promise, error)
      }
    }
    .runOnQueue(.main)

    AsyncFunction("watchPlaces") { (task: String, options: [String: Any]) in
      guard let tasks: EXTaskManagerInterface =
        self.appContext?.legacyModule(implementing: EXTaskManagerInterface.self) else {
        throw NoTasksException()
      }
      tasks.registerTask(withName: task, consumer: PlaceWatch.self, options: options)
    }
    .runOnQueue(.main)

    // Shows the system's pages about Tap to Pay.
    AsyncFunction("presentProximityReaderDiscovery") { @MainActor () async throws in
      #if canImport(ProximityReader)
      guard #available(iOS 18.0, *) else {
        throw NoSuchPagesException()
      }
      guard let screen = self.appContext?.utilities?.currentViewController() else {
        throw NoScreenException()
      }
      let discovery = ProximityReaderDiscovery()
      let content = try await discovery.content(for: .payment(.howToTap))
      try await discovery.presentContent(content, from: screen)
      #else
      throw NoSuchPagesException()
      #endif
    }
  }

  @objc
  private func buttonPressed() {
    sendEvent(onButtonPress)
  }
}

private let onButtonPress = "onButtonPress"

private func messaging() throws -> Messaging {
  guard FirebaseApp.app() != nil else {
    throw NoPushServiceException()
  }
  return Messaging.messaging()
}

private func settle(_ promise: Promise, _ error: Error?) {
  if let error {
    promise.reject(error)
  } else {
    promise.resolve()
  }
}

internal final class NoSuchPagesException: Exception, @unchecked Sendable {
  override var reason: String {
    "This phone has no pages on taking cards with it"
  }
}

internal final class NoTasksException: Exception, @unchecked Sendable {
  override var reason: String {
    "This build has no list of tasks that the phone could run"
  }
}

internal final class NoPushServiceException: Exception, @unchecked Sendable {
  override var reason: String {
    "This build has no file of the push service"
  }
}

internal final class NoScreenException: Exception, @unchecked Sendable {
  override var reason: String {
    "There is no screen to show pages over"
  }
}
