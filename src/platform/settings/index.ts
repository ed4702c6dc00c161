import { DEVELOPER_PREFIX } from "@/utils/storage/keys";
import { kv } from "../kv";
import { build } from "./build";
import type { Settings, SwitchName } from "./types";

const switchKey = (name: SwitchName) => DEVELOPER_PREFIX + name;

/** Only development builds can be switched. */
function readSwitch(name: SwitchName): string {
	if (!__DEV__) return build[name];
	try {
		return kv.read(switchKey(name)) ?? build[name];
	} catch {
		return build[name];
	}
}

export const settings: Settings = {
	...build,
	AUTH0_ENABLED: readSwitch("AUTH0_ENABLED"),
	AUTH0_TOKENS_ENABLED: readSwitch("AUTH0_TOKENS_ENABLED"),
};

/** Takes effect at the next start. */
export const changeSwitch = (name: SwitchName, isOn: boolean): void =>
	kv.write(switchKey(name), String(isOn));
