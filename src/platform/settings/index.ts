import { DEVELOPER_PREFIX } from "@/utils/storage/keys";
import { kv } from "../kv";
import { build } from "./build";
import type { Settings, SwitchName } from "./types";

const key = (name: SwitchName) => DEVELOPER_PREFIX + name;

/** Only development builds can be switched. */
function chosen(name: SwitchName): string {
	if (!__DEV__) return build[name];
	try {
		return kv.read(key(name)) ?? build[name];
	} catch {
		return build[name];
	}
}

export const settings: Settings = {
	...build,
	AUTH0_ENABLED: chosen("AUTH0_ENABLED"),
	AUTH0_TOKENS_ENABLED: chosen("AUTH0_TOKENS_ENABLED"),
};

/** Takes effect at the next start. */
export const changeSwitch = (name: SwitchName, isOn: boolean): void =>
	kv.write(key(name), String(isOn));
