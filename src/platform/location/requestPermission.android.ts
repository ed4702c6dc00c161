import { PermissionsAndroid } from "react-native";
import type { Location } from "./types";

export const requestPermission: Location["requestPermission"] = (rationale) =>
	PermissionsAndroid.request("android.permission.ACCESS_FINE_LOCATION", rationale);
