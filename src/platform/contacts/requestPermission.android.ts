import { PermissionsAndroid } from "react-native";
import type { Contacts } from "./types";

export const requestPermission: Contacts["requestPermission"] = (question) =>
	PermissionsAndroid.request("android.permission.READ_CONTACTS", question);
