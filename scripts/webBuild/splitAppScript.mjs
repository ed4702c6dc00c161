import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";

const APP_SCRIPT_TAG = /<script src="([^"]*\/)(index-[^"]*)"[^>]*><\/script>/;
const MIN_PIECE_LENGTH = 300_000;

/** Joins the script's modules to pieces of at least this length. */
function splitIntoPieces(script) {
	const pieces = [];
	let piece = "";
	for (const module of script.split(/^(?=__d\()/m)) {
		if (piece.length > MIN_PIECE_LENGTH) {
			pieces.push(piece);
			piece = "";
		}
		piece += module;
	}
	return [...pieces, piece];
}

/**
 * Splits the app's script into several files, since browsers parse them in parallel. The last one keeps the name, and
 * starts the app.
 */
export function splitAppScript(page, folder) {
	const [tag, path, file] = page.match(APP_SCRIPT_TAG) ?? [];
	if (!tag) return page;
	const script = readFileSync(join(folder, path, file), "utf8");
	const pieces = splitIntoPieces(script);
	const lastPiece = pieces.pop();
	writeFileSync(join(folder, path, file), lastPiece);
	const pieceTags = pieces.map((piece, index) => {
		const pieceFile = `piece-${index}-${file}`;
		writeFileSync(join(folder, path, pieceFile), piece);
		return tag.replace(file, pieceFile);
	});
	return page.replace(tag, () => [...pieceTags, tag].join(""));
}
