export { BottomBarLayout } from "./BottomBarLayout";
