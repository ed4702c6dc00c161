import ExpoModulesCore

// Simulators have no card reader.
#if canImport(ProximityReader)
import ProximityReader
#endif

public class BriskoModule: Module {
  public func definition() -> ModuleDefinition {
    Name("Brisko")

    // The system's own pages on taking cards with the phone.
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
}

internal final class NoSuchPagesException: Exception, @unchecked Sendable {
  override var reason: String {
    "This phone has no pages on taking cards with it"
  }
}

internal final class NoScreenException: Exception, @unchecked Sendable {
  override var reason: String {
    "There is no screen to show pages over"
  }
}
