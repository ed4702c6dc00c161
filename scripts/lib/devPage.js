// Runs in the development server's page before the app. While a file can't be loaded, it shows why. The page
// stays usable, since the broken file may be somebody else's.
(() => {
	const errorBox = document.createElement("pre");
	errorBox.setAttribute("role", "alert");
	errorBox.style.cssText = `position:fixed; z-index:9999; inset:auto 0 0; margin:0; padding:12px; max-height:40%;
		overflow:hidden; pointer-events:none; white-space:pre-wrap; overflow-wrap:anywhere; font:12px/1.4 monospace;
		color:#fff; background:rgba(140, 20, 10, 0.92);`;
	/** The current errors, by the script's address or "edit". */
	const errors = new Map();
	function showErrors() {
		// Removes the terminal's colour codes.
		const texts = [...errors.values()].map((text) => text.replaceAll(/\p{Cc}\[\d+m/gu, ""));
		errorBox.textContent = [...new Set(texts)].join("\n\n");
		if (texts.length) document.documentElement.append(errorBox);
		else errorBox.remove();
	}

	const originalFetch = window.fetch;
	/** Shows why a script can't be loaded, and requests it until it can. */
	async function waitForScript(address) {
		for (;;) {
			const response = await originalFetch(address).catch(() => undefined);
			if (response?.ok) break;
			if (response) errors.set(address, (await response.json()).message);
			showErrors();
			await new Promise((resolve) => setTimeout(resolve, 1000));
		}
		errors.delete(address);
		showErrors();
	}

	// Nothing runs without the first script, so the page reloads once that is available.
	async function reloadOnceScriptLoads({ target }) {
		if (!target?.src?.includes(".bundle")) return;
		await waitForScript(target.src);
		location.reload();
	}
	addEventListener("error", reloadOnceScriptLoads, true);

	// A screen's own script is loaded when the screen opens.
	window.fetch = async (...args) => {
		const response = await originalFetch(...args);
		const isMissingScript = !response.ok && response.url.includes(".bundle?");
		if (isMissingScript && !errors.has(response.url)) void waitForScript(response.url);
		return response;
	};

	// After an edit, every loaded script reports its result with the edit's id.
	let hasFailed = false;
	let failedEditId;
	function onUpdateMessage({ data }) {
		const { type, body } = JSON.parse(data);
		if (type === "error") {
			hasFailed = true;
			errors.set("edit", body.message);
		} else if (type === "update-done" && body.changeId) {
			if (hasFailed) failedEditId = body.changeId;
			else if (body.changeId !== failedEditId) errors.delete("edit");
			hasFailed = false;
		} else return;
		showErrors();
	}
	window.WebSocket = class extends WebSocket {
		constructor(address, ...others) {
			super(address, ...others);
			if (String(address).endsWith("/hot")) this.addEventListener("message", onUpdateMessage);
		}
	};
})();
