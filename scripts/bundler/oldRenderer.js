// biome-ignore lint/suspicious/noReactNativeDeepImports: it stands in for another inner file
import renderer from "react-native/Libraries/Renderer/shims/ReactFabric";

/**
 * Replaces React's older renderer, which has 120 kB. Libraries only ask it where a view is, and the current
 * renderer knows that too.
 */
export default { ...renderer, unstable_batchedUpdates: (run, value) => run(value) };
