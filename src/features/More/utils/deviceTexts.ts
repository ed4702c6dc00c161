import type { briskoNative } from "@/platform/briskoNative";

export type DeviceInfo = Awaited<ReturnType<typeof briskoNative.getDeviceInfoAsync>>;

export const describeAppVersion = ({ version, versionCode }: DeviceInfo): string =>
	`v${version} (${versionCode})`;

export const describeDevice = ({ manufacturer, device, OS, OS_VERSION }: DeviceInfo): string =>
	`${manufacturer} ${device} (${OS} ${OS_VERSION})`;
