import { Component, type ErrorInfo, type PropsWithChildren } from "react";
import type { MessageDescriptor } from "react-intl";
import { commonMessages, loadedSpanish } from "@/intl";
import { alerts } from "@/platform/alerts";
import { device } from "@/platform/device";
import { recordError } from "@/utils/logging";
import { forgetCopies } from "@/utils/storage";
import { messages } from "./messages";

/** What speaks with the person must work when the rest doesn't. */
const text = ({ id = "", defaultMessage }: MessageDescriptor) =>
	loadedSpanish()?.[id] ?? String(defaultMessage);

/** One of the remembered copies may be what the app fails at. */
function restart(): void {
	forgetCopies();
	device.restart();
}

/** Around the whole app: reports what no screen has caught, and offers a way on instead of a blank page. */
export class CrashReporter extends Component<PropsWithChildren, { hasCrashed: boolean }> {
	state = { hasCrashed: false };

	static getDerivedStateFromError() {
		return { hasCrashed: true };
	}

	componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
		recordError(error, { componentStack });
		alerts.alert(text(messages.crashed), text(commonMessages.defaultError), [
			{ text: text(messages.restart), onPress: restart },
		]);
	}

	render() {
		return this.state.hasCrashed ? null : this.props.children;
	}
}
