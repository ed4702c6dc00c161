import { type PropsWithChildren, useEffect, useState } from "react";
import { settings } from "@/platform/settings";
import { telemetry } from "@/platform/telemetry";

/** Reports to the crash reporter, if the build has one, how long its content took to appear. */
export function SentryProfiler({ name, children }: PropsWithChildren<{ name: string }>) {
	const [start] = useState(Date.now);
	useEffect(() => {
		if (settings.SENTRY_DSN) telemetry.event(name, { start, end: Date.now() }, "render profile");
	}, [name, start]);
	return children;
}
