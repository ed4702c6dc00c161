import ExpoModulesCore
import UIKit

/**
 * Makes the status bar follow React Native's `StatusBar`, as Expo's root controller does by itself. The library of the
 * screens would make iOS ask the screen in front instead, which only knows its own options.
 */
extension ExpoRootViewController {
  open override var childForStatusBarStyle: UIViewController? {
    return nil
  }

  open override var childForStatusBarHidden: UIViewController? {
    return nil
  }
}
