export { NavigationHeader, type NavigationHeaderProps } from "./NavigationHeader";
export { standardHeader, useBuildHeaderOptions } from "./useBuildHeaderOptions";
