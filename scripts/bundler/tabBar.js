/** All tabs have the app's own bar, and no screen asks how high the library's would be. In browsers only. */
export const BottomTabBar = () => null;
export const getTabBarHeight = () => 0;
