import Capacitor
import UIKit
#if canImport(FBSDKCoreKit)
import FBSDKCoreKit
#endif

@UIApplicationMain
class AppDelegate: UIResponder, UIApplicationDelegate {
    var window: UIWindow?

    func application(_ application: UIApplication, didFinishLaunchingWithOptions options: [UIApplication.LaunchOptionsKey: Any]?) -> Bool {
        #if canImport(FBSDKCoreKit)
        ApplicationDelegate.shared.application(application, didFinishLaunchingWithOptions: options)
        #endif
        return true
    }

    /// The player comes back from another app, such as that of the social network.
    func application(_ app: UIApplication, open url: URL, options: [UIApplication.OpenURLOptionsKey: Any] = [:]) -> Bool {
        #if canImport(FBSDKCoreKit)
        if ApplicationDelegate.shared.application(app, open: url, options: options) { return true }
        #endif
        return ApplicationDelegateProxy.shared.application(app, open: url, options: options)
    }
}

class GameViewController: CAPBridgeViewController {
    /// A finger that drags something over the edge does not leave the game.
    override var preferredScreenEdgesDeferringSystemGestures: UIRectEdge { .all }
}
