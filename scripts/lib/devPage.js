// Runs in the development server's page before the app. While a file can't be loaded, it shows why. The page
// stays usable, since the broken file may be somebody else's.
(() => {
	const box = document.createElement("pre");
	box.setAttribute("role", "alert");
	box.style.cssText = `position:fixed; z-index:9999; inset:auto 0 0; margin:0; padding:12px; max-height:40%;
		overflow:hidden; pointer-events:none; white-space:pre-wrap; overflow-wrap:anywhere; font:12px/1.4 monospace;
		color:#fff; background:rgba(140, 20, 10, 0.92);`;
	/** The current errors, by the script's address or "edit". */
	const broken = new Map();
	const draw = () => {
		// Removes the terminal's colour codes.
		const texts = [...broken.values()].map((text) => text.replaceAll(/\p{Cc}\[\d+m/gu, ""));
		box.textContent = [...new Set(texts)].join("\n\n");
		if (texts.length) document.documentElement.append(box);
		else box.remove();
	};

	/** Shows why a script can't be loaded, and requests it until it can. */
	const ask = window.fetch;
	const watch = async (script) => {
		for (;;) {
			const answer = await ask(script).catch(() => undefined);
			if (answer?.ok) break;
			if (answer) broken.set(script, (await answer.json()).message);
			draw();
			await new Promise((resolve) => setTimeout(resolve, 1000));
		}
		broken.delete(script);
		draw();
	};
	// Nothing runs without the first script, so the page reloads once that is available.
	const watchFirst = ({ target }) =>
		target?.src?.includes(".bundle") && watch(target.src).then(() => location.reload());
	addEventListener("error", watchFirst, true);
	// A screen's own script is loaded when the screen opens.
	window.fetch = async (...given) => {
		const answer = await ask(...given);
		if (!answer.ok && answer.url.includes(".bundle?") && !broken.has(answer.url))
			void watch(answer.url);
		return answer;
	};

	// After an edit, every loaded script reports its result with the edit's id.
	let hasFailed = false;
	let failed;
	const hear = ({ data }) => {
		const { type, body } = JSON.parse(data);
		if (type === "error") {
			hasFailed = true;
			broken.set("edit", body.message);
		} else if (type === "update-done" && body.changeId) {
			if (hasFailed) failed = body.changeId;
			else if (body.changeId !== failed) broken.delete("edit");
			hasFailed = false;
		} else return;
		draw();
	};
	window.WebSocket = class extends WebSocket {
		constructor(address, ...others) {
			super(address, ...others);
			if (String(address).endsWith("/hot")) this.addEventListener("message", hear);
		}
	};
})();
