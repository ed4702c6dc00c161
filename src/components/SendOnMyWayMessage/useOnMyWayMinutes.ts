import { useState } from "react";
import { DEFAULT_OMW_MINUTES_KEY, storage, storeOptional } from "@/utils/storage";

export const ON_MY_WAY_MINUTES = ["5", "10", "15", "30", "45", "60"] as const;

/** Starts with the value that this phone sent last. */
export function useOnMyWayMinutes() {
	const [minutes, setMinutes] = useState<string>(
		() => storage.readString(DEFAULT_OMW_MINUTES_KEY) ?? ON_MY_WAY_MINUTES[1],
	);
	return {
		minutes,
		setMinutes,
		saveDefaultOnMyWayMinutes: () => storeOptional(DEFAULT_OMW_MINUTES_KEY, minutes),
	};
}
