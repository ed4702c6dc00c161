import { useEffect } from "react";
import { useLatest } from "@/utils/useLatest";
import { onStorageChange, storage } from "./storage";

/** Calls back with the stored object each time the key is written or removed. */
export function useLocalStorageObjectListener<T>(
	key: string,
	callback: (value: T | undefined) => void,
): void {
	const latest = useLatest(callback);
	useEffect(() => onStorageChange(key, () => latest.current(storage.readObject<T>(key))), [key]);
}
