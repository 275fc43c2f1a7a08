"""Makes the app's font files from the open faces in node_modules. Needs fonttools and brotli (Debian: python3-fonttools, python3-brotli).

python3 scripts/fonts.py

Phones find a face by the name inside its file, so each gets the name that the theme writes.
"""

from pathlib import Path

from fontTools.pens.recordingPen import DecomposingRecordingPen
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont

ROOT = Path(__file__).parent.parent
PACKAGES = ROOT / "node_modules/@expo-google-fonts"

# Name in the theme -> (package, family name for people, {weight in the theme: weight in the package})
FAMILIES = {
    "Athletics": ("outfit", "Tovalen Display", {"Light": "300Light", "Regular": "400Regular", "Medium": "500Medium", "Bold": "700Bold", "Black": "900Black"}),
    "UntitledSans": ("inter", "Tovalen Text", {"Regular": "400Regular", "Medium": "500Medium"}),
    "Quicksand": ("quicksand", "Tovalen Round", {"Light": "300Light", "Regular": "400Regular", "Medium": "500Medium", "SemiBold": "600SemiBold", "Bold": "700Bold"}),
}

LETTERS = [
    (0x20, 0x7E), (0xA0, 0x17F),  # Latin, with the accents of Europe and Turkey
    (0x218, 0x21B), (0x2C6, 0x2DD), (0x1E9E, 0x1E9E),
    (0x2010, 0x2027), (0x202F, 0x203A), (0x2044, 0x2044),  # dashes, quotes, dots
    (0x20A0, 0x20C0),  # currencies
    (0x2122, 0x2122), (0x2190, 0x2193), (0x2212, 0x2212), (0x221A, 0x221A), (0x221E, 0x221E),
    (0x2248, 0x2248), (0x2260, 0x2260), (0x2264, 0x2265), (0x3C0, 0x3C0), (0x2713, 0x2713),
]

# Prices are written in every face, and only Inter has all of these.
LENT = [ord(sign) for sign in "₦₨₩₪₫₱₴₸₹₺₽−√≈≠≤≥π"]


def lend(font, source):
    """Draws the signs that a face lacks in Inter's form of the same weight."""
    [path] = (PACKAGES / "inter" / source).glob("*.ttf")
    lender = TTFont(path)
    scale = font["head"].unitsPerEm / lender["head"].unitsPerEm
    glyphs, names = lender.getGlyphSet(), lender.getBestCmap()
    for code in LENT:
        if code in font.getBestCmap():
            continue
        name = f"uni{code:04X}"
        drawing = DecomposingRecordingPen(glyphs)
        glyphs[names[code]].draw(drawing)
        pen = TTGlyphPen(None)
        drawing.replay(TransformPen(pen, (scale, 0, 0, scale, 0, 0)))
        glyph = pen.glyph()
        glyph.recalcBounds(font["glyf"])
        font["glyf"][name] = glyph
        font["hmtx"][name] = (round(glyphs[names[code]].width * scale), glyph.xMin)
        for table in font["cmap"].tables:
            if table.isUnicode():
                table.cmap[code] = name


def make(name, package, family, weight, source):
    [path] = (PACKAGES / package / source).glob("*.ttf")
    font = TTFont(path)
    lend(font, source)
    options = Options(hinting=False, layout_features=["kern", "mark", "mkmk", "ccmp", "locl"], name_IDs=[0, 1, 2, 3, 4, 6, 13, 14], notdef_outline=True)
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=[code for first, last in LETTERS for code in range(first, last + 1)])
    subsetter.subset(font)
    names = font["name"]
    for number, text in {1: f"{family} {weight}", 2: "Regular", 3: f"{name}-{weight}", 4: f"{family} {weight}", 6: f"{name}-{weight}"}.items():
        names.setName(text, number, 3, 1, 0x409)
    font.save(ROOT / f"src/fonts/{name}-{weight}.ttf")
    font.flavor = "woff2"
    font.save(ROOT / f"public/fonts/{name}-{weight}.woff2")


(ROOT / "public/fonts").mkdir(parents=True, exist_ok=True)
for name, (package, family, weights) in FAMILIES.items():
    for weight, source in weights.items():
        make(name, package, family, weight, source)
    licence = (PACKAGES / package / "LICENSE_FONT").read_text()
    (ROOT / f"src/fonts/{name}-LICENSE.txt").write_text(licence)
    (ROOT / f"public/fonts/{name}-LICENSE.txt").write_text(licence)
