/*
 * Turns a panel's file into a tree of templates. For each element, Complete first merges in what
 * Use and Style name, the result is read into an Element, and Rectangle, AddLooks, AddLayout and
 * AddControls write the scripts from it; then the children follow in the same way. Surroundings
 * carry the layout and the ink from parent to child. Mistakes are noted in the file with the path
 * of their element, and the translation goes on, so that one run can find many.
 */
#include "engine/canvas/panels/Translator.h"

#include "engine/base/Errors.h"
#include "engine/describe/Merge.h"

namespace engine::canvas::panels {
namespace {

using describe::Merge;
using describe::Value;
using Map = Value::Map;

Value Pair(Vector2 pair) {
  return Value::List{pair.X, pair.Y};
}

template <class E>
Value Name(E value) {
  return std::string(NameOf(value));
}

// The root has an empty path, so its key stands alone: "Fill", but "Children.Ok.Fill" for a child.
std::string Join(const std::string& path, std::string_view key) {
  return path.empty() ? std::string(key) : path + "." + std::string(key);
}

}  // namespace

scene::Template Translator::Translate() {
  return Translate(_file.Read<Value>(), {}, "");
}

// With everything that it takes over from another panel and from its style.
Value Translator::Complete(const Value& element, const std::string& path, int depth) {
  const Map* keys = element.As<Map>();
  // Has no keys to merge. Given a map, the function returns a map on every way out, and the merge
  // with a style below relies on that.
  if (!keys) return element;
  // A key that is missing or holds no text counts as empty.
  const auto textOf = [&](const char* key) {
    const Value* value = keys->Find(key);
    const auto* text = value ? value->As<std::string>() : nullptr;
    return text ? *text : std::string();
  };
  // Use and Style steps count alike. A panel that uses itself would otherwise recurse without end;
  // the empty map lets the callers go on merging.
  if (depth > 8) {
    _file.AddFault(path, "this panel or style begins as itself");
    return Map{};
  }
  // Use comes before Style: the other panel is completed first, with its own style, and the
  // element's keys are merged onto it. The element's style is then applied to the whole, so it
  // lies beneath the keys of the used panel as well.
  if (const std::string use = textOf("Use"); !use.empty()) {
    describe::Faults faults;
    describe::ContentFile other("Panels/" + use + ".json", faults);
    const Value base = Complete(other.Read<Value>(), path, depth + 1);
    // The other file collects its faults separately; they are reported here, at the Use that led
    // to it.
    for (const std::string& line : faults.Lines()) _file.AddFault(Join(path, "Use"), line);
    // Use is emptied in the copy, or completing the whole for its style would follow the same name
    // again. Find cannot be null, since textOf has just found the key.
    Map own = *keys;
    *own.Find("Use") = "";
    const Value whole = base.As<Map>() ? Merge(*base.As<Map>(), own) : own;
    return textOf("Style").empty() ? whole : Complete(whole, path, depth + 1);
  }
  if (const std::string style = textOf("Style"); !style.empty()) {
    const Map* base = _theme.FindStyle(style);
    if (!base) {
      _file.AddFault(Join(path, "Style"), "there is no style called " + style);
      return element;
    }
    // Emptied for the same reason as Use: the result may be completed again by a caller.
    Map own = *keys;
    *own.Find("Style") = "";
    return Merge(*Complete(*base, path, depth + 1).As<Map>(), own);
  }
  return element;
}

scene::Template Translator::Translate(const Value& written, const Surroundings& around,
                                      const std::string& path) {
  const Value complete = Complete(written, path);
  Element element;
  _file.Read(describe::TypeOf<Element>, &element, complete, path);

  scene::Template form;
  // Asks the element as it was written, since the completed one may also hold a Use that came with
  // its style.
  const Map* keys = written.As<Map>();
  form.OwnNames = keys && keys->Find("Use");
  form.Off = element.Off;
  form.Turn = {0, 0, element.Turn};
  form.Scripts.Add("Rectangle", Rectangle(element, around, path));

  // Describes this element to its direct children. Ink passes down through all levels until one
  // sets its own, while Stack and IsLaidOut are set anew at each level.
  Surroundings within;
  within.Ink = element.Ink.empty() ? around.Ink : element.Ink;
  within.Stack = element.Stack;
  within.IsLaidOut = element.Stack || element.Columns > 0 || element.Scroll;
  // Must come before AddLooks, which colours text and symbols by element.Ink and knows nothing of
  // the parent.
  element.Ink = within.Ink;
  AddLooks(element, path, form);
  AddLayout(element, form);
  AddControls(element, path, form);
  // Taken from the completed element, so children that came from a used panel or a style are
  // translated too.
  for (const auto& [name, child] : element.Children)
    form.Children.Add(name, Translate(child, within, Join(path, "Children." + name)));
  return form;
}

// Gives one of two sets of keys: only a size for an element that its parent's layout places, or
// anchors, pivot and start for one that stands at a spot.
Map Translator::Rectangle(const Element& element, const Surroundings& around, const std::string& path) {
  const bool hasContent = element.Text || element.Stack || element.Columns > 0 || element.Scroll;
  const Vector2 size = {element.Width.value_or(0), element.Height.value_or(0)};
  // An At takes the element out of its parent's layout; the last return marks it as IsFree.
  if (around.IsLaidOut && !element.At) {
    // Only the length along the stack is demanded. In a Grid or ScrollArea around.Stack is empty,
    // and the check is left out.
    const auto& along = around.Stack == Line::Down ? element.Height : element.Width;
    if (around.Stack && !hasContent && !along && element.Grow <= 0)
      _file.AddFault(path, around.Stack == Line::Down
                               ? "it has no Height and nothing in it that gives it one"
                               : "it has no Width and nothing in it that gives it one");
    return {{"Size", Pair(size)},
            {"FitWidth", !element.Width},
            {"FitHeight", !element.Height},
            {"Grow", element.Grow}};
  }

  // Without At, an element with a Width or Height stands in the middle, and one with neither fills
  // the parent.
  const Spot spot = element.At.value_or(element.Width || element.Height ? Spot::Middle : Spot::Fill);
  const Hold across = Across(spot), up = Up(spot);
  for (const auto& [hold, length, key] :
       {std::tuple{across, element.Width, "Width"}, std::tuple{up, element.Height, "Height"}}) {
    // A stretched axis takes its length from the parent, so an own length contradicts it. Any
    // other axis needs a length or some content to fit to.
    if (hold.IsStretched && length)
      _file.AddFault(Join(path, key),
                     "it is as long as its parent there: leave this out, or choose another spot");
    if (!hold.IsStretched && !length && !hasContent)
      _file.AddFault(path, std::string("it has no ") + key + " and nothing in it that gives it one");
  }
  // Turns an offset inwards at the right edge. With an Offset of 10, 20 the Start is 10, -20 at
  // TopLeft and -10, 20 at BottomRight. On a stretched axis Start is 0 and the offset becomes a
  // margin: 10 gives a Size of -20, 10 for each side.
  const auto start = [](const Hold& hold, float offset) { return hold.Anchor == 1 ? -offset : offset; };
  return {{"AnchorMin", Pair({across.IsStretched ? 0 : across.Anchor, up.IsStretched ? 0 : up.Anchor})},
          {"AnchorMax", Pair({across.IsStretched ? 1 : across.Anchor, up.IsStretched ? 1 : up.Anchor})},
          {"Pivot", Pair({across.Anchor, up.Anchor})},
          // Downwards and to the right, but from the bottom and the right edge inwards.
          {"Start", Pair({across.IsStretched ? 0 : start(across, element.Offset.X),
                          up.IsStretched   ? 0
                          : up.Anchor == 0 ? element.Offset.Y
                                           : -element.Offset.Y})},
          {"Size", Pair({across.IsStretched ? -2 * element.Offset.X : size.X,
                         up.IsStretched ? -2 * element.Offset.Y : size.Y})},
          {"FitWidth", !element.Width},
          {"FitHeight", !element.Height},
          {"Grow", element.Grow},
          {"IsFree", element.At.has_value()}};
}

// A wrong colour is noted and white takes its place, so the script still gets a valid value.
Value Translator::ColorOf(const std::string& name, const std::string& path, std::string_view key) {
  try {
    return _theme.GetColor(name).ToText();
  } catch (const ArgumentError& error) {
    _file.AddFault(Join(path, key), error.what());
    return "#FFFFFF";
  }
}

// The images are listed as box, picture, symbol; the text is a script of its own.
void Translator::AddLooks(const Element& element, const std::string& path, scene::Template& form) {
  Value::List images;
  const bool isPicture = element.Picture || element.Symbol;
  // Touch needs an image to receive it. Where there is no picture or symbol, as with a bare text,
  // a box is made, fully transparent unless Fill is given.
  const bool hasBox = !element.Fill.empty() || element.Frame > 0 || (element.Touch && !isPicture);
  if (hasBox) {
    Map box{{"Color", element.Fill.empty() ? Value("#FFFFFF00") : ColorOf(element.Fill, path, "Fill")},
            {"Touch", element.Touch},
            {"Corners", element.Corners},
            {"Filling", Name(element.Filling)},
            {"Amount", element.Amount}};
    if (element.Frame > 0) {
      box.Add("Frame", element.Frame);
      box.Add("FrameColor", ColorOf(element.FrameColor, path, "FrameColor"));
    }
    // A shadow belongs to the box and does not make one by itself.
    if (element.Shadow > 0) {
      box.Add("Shadow", element.Shadow);
      box.Add("ShadowColor", ColorOf(element.ShadowColor, path, "ShadowColor"));
    }
    images.push_back(std::move(box));
  }
  // Takes Touch only when no box has it already. An unknown name is noted and cleared, so that it
  // is not looked up and reported again when the image is made.
  const auto addPicture = [&](std::string name, std::string_view key, Value color) {
    if (!name.empty() && !_theme.Sprites().Find(name)) {
      _file.AddFault(Join(path, key), "there is none called " + name);
      name.clear();
    }
    images.push_back(Map{{"Color", std::move(color)},
                         {"Touch", element.Touch && !hasBox},
                         {"IsPicture", true},
                         {"Picture", std::move(name)},
                         {"Padding", Pair(element.Padding)},
                         {"Filling", Name(element.Filling)},
                         {"Amount", element.Amount}});
  };
  if (element.Picture) addPicture(*element.Picture, "Picture", "#FFFFFF");
  if (element.Symbol) addPicture(*element.Symbol, "Symbol", ColorOf(element.Ink, path, "Ink"));
  if (!images.empty()) form.Scripts.Add("ImageView", std::move(images));

  // Being there is what counts: an empty Text still gets a TextView.
  if (!element.Text) return;
  Map text{{"Text", *element.Text},
           {"Color", ColorOf(element.Ink, path, "Ink")},
           {"Size", element.TextSize},
           {"Bold", element.Bold},
           {"Align", Name(element.TextAlign)},
           {"Stand", Name(element.TextStand)},
           {"Wrap", !element.OneLine},
           {"Padding", Pair(element.Padding)}};
  if (element.TextEdge > 0) {
    text.Add("Edge", element.TextEdge);
    text.Add("EdgeColor", ColorOf(element.TextEdgeColor, path, "TextEdgeColor"));
  }
  form.Scripts.Add("TextView", std::move(text));
}

void Translator::AddLayout(const Element& element, scene::Template& form) {
  // An element gets one layout at most: Columns go before Stack, and Stack before Scroll.
  if (element.Columns > 0)
    form.Scripts.Add("Grid", Map{{"Columns", element.Columns},
                                 {"Cell", Pair(element.Cell)},
                                 {"Gap", Pair({element.Gap, element.Gap})},
                                 {"Padding", Pair(element.Padding)}});
  else if (element.Stack)
    form.Scripts.Add("Stack", Map{{"Line", Name(*element.Stack)},
                                  {"Gap", element.Gap},
                                  {"Padding", Pair(element.Padding)},
                                  {"Align", Name(element.Align)},
                                  {"Pack", Name(element.Pack)}});
  else if (element.Scroll)
    form.Scripts.Add("ScrollArea", Map{{"Line", Name(*element.Scroll)}});
}

void Translator::AddControls(const Element& element, const std::string& path, scene::Template& form) {
  if (element.Key != input::Key::None) form.Scripts.Add("Shortcut", Map{{"Key", Name(element.Key)}});
  for (const auto& [name, settings] : element.Scripts) {
    const bool isControl = name == "Button" || name == "Toggle" || name == "Slider";
    const Map* own = settings.As<Map>();
    // Other scripts, and controls whose settings are not a map, pass through unchanged.
    if (!isControl || !own) {
      form.Scripts.Add(name, settings);
      continue;
    }
    // Pressed and Refusing are only a base: the control's own settings are merged onto them.
    Map colors;
    if (!element.Pressed.empty()) colors.Add("PressedColor", ColorOf(element.Pressed, path, "Pressed"));
    if (!element.Refusing.empty()) colors.Add("RefusingColor", ColorOf(element.Refusing, path, "Refusing"));
    form.Scripts.Add(name, Merge(std::move(colors), *own));
  }
}

}  // namespace engine::canvas::panels
