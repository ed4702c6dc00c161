// biome-ignore lint/suspicious/noReactNativeDeepImports: it stands in for another inner file
import renderer from "react-native/Libraries/Renderer/shims/ReactFabric";

/**
 * Stands in for React's older renderer, 120 kB: libraries ask that one where a view is, which the one that draws
 * knows as well.
 */
export default { ...renderer, unstable_batchedUpdates: (run, value) => run(value) };
