/*
 * Walks a value along its type description and emits it as JSON text. Put picks the form by kind
 * and is called again for items and members, while JsonText takes care of punctuation: Next or Key
 * has to come before each value inside brackets. The Form decides whether vectors become joined
 * texts or lists, and which members are dropped. The chain in _writing follows the records that
 * are open, so that an optional member leading back to one of them does not recurse forever.
 */
#include "engine/base/NumberText.h"
#include "engine/describe/As.h"
#include "engine/describe/Json.h"
#include "engine/describe/JsonText.h"
#include "engine/describe/Members.h"
#include "engine/describe/SavedBounds.h"

namespace engine::describe {
namespace {

class Writer {
 public:
  explicit Writer(const Form& form) : _form(form), _out(form.Indented) {}

  std::string Write(const Type& type, const void* place) {
    Put(type, const_cast<void*>(place));  // the tables serve readers too
    return _out.Take();
  }

 private:
  // What is being written right now: a member that leads back to it is left out.
  struct Writing {
    // The address alone would not do: a record and its first member can begin at the same place,
    // so the description is compared as well.
    const Record* About;
    const void* Data;
    const Writing* Above;
  };

  // byName comes from the mark of a member and travels through optionals and lists down to the
  // enum; map items and vector parts do not receive it.
  void Put(const Type& type, void* place, bool byName = false) {
    switch (type.Is) {
      case Kind::Flag:
        return _out.PutFlag(As<bool>(place));
      case Kind::Int:
        return _out.PutNumber(As<int>(place));
      case Kind::Long:
        return _out.PutNumber(As<std::int64_t>(place));
      case Kind::Float:
        return _out.PutNumber(As<float>(place));
      case Kind::Double:
        return _out.PutNumber(As<double>(place));
      case Kind::Text:
        return _out.Put(As<std::string>(place));
      case Kind::Coded:
        return _out.Put(type.Print(place));
      case Kind::Enum:
        return PutEnum(type.Names(), As<int>(place), byName);
      case Kind::Identifier:
        return PutIdentifier(As<int>(place));
      case Kind::Vector:
      case Kind::Cell:
        return _form.JoinVectors ? PutJoined(type.Fields(), place) : PutVector(type.Fields(), place);
      case Kind::Optional:
        return PutOptional(type, place, byName);
      case Kind::List:
        return PutList(type, place, byName);
      case Kind::Map:
        return PutMap(type, place);
      case Kind::Record:
        return PutRecord(type.Fields(), place);
      case Kind::Any:
        return PutAny(As<Value>(place));
      case Kind::Hidden:
        return _out.PutNull();
    }
  }

  void PutEnum(const EnumInfo& names, int value, bool byName) {
    // A value without a name falls back to its number.
    const auto name = byName ? names.NameOf(value) : std::nullopt;
    name ? _out.Put(*name) : _out.PutNumber(value);
  }

  void PutIdentifier(int number) {
    _out.Open('{');
    if (number != 0 || !_form.LeaveOutDefaults) {
      _out.Key("_value");
      _out.PutNumber(number);
    }
    _out.Close('}');
  }

  void PutVector(const Record& about, void* vector) {
    _out.Open('[');
    for (const Member& part : about) {
      _out.Next();
      Put(*part.Is, static_cast<char*>(vector) + part.Offset);
    }
    _out.Close(']');
  }

  // The parts 1, 0 and 5 become the single text "1|0|5". A part that is not Int is read as a
  // float, so a vector written this way must have no other kinds.
  void PutJoined(const Record& about, void* vector) {
    std::string joined;
    for (const Member& part : about) {
      const void* place = static_cast<char*>(vector) + part.Offset;
      if (&part != about.begin()) joined += '|';
      if (part.Is->Is == Kind::Int) joined += ToText(As<int>(place));
      // "NaN" would make the whole document unreadable.
      else
        joined += std::isfinite(As<float>(place)) ? ToText(As<float>(place)) : "0";
    }
    _out.Put(joined);
  }

  void PutOptional(const Type& type, void* place, bool byName) {
    if (type.Count(place) == 0) return _out.PutNull();
    // In a saved game a cell that may be absent is an object, while other cells are joined texts.
    if (type.Item->Is == Kind::Cell && _form.JoinVectors)
      return PutRecord(type.Item->Fields(), type.At(place, 0));
    Put(*type.Item, type.At(place, 0), byName);
  }

  void PutList(const Type& type, void* place, bool byName) {
    _out.Open('[');
    for (std::size_t i = 0; i < type.Count(place); ++i) {
      _out.Next();
      Put(*type.Item, type.At(place, i), byName);
    }
    _out.Close(']');
  }

  void PutMap(const Type& type, void* place) {
    _out.Open('{');
    for (std::size_t i = 0; i < type.Count(place); ++i) {
      // JSON keys must be text, so keys of other kinds go through a Value to get theirs.
      _out.Key(ToValue(*type.Key, type.KeyAt(place, i)).ToText());
      Put(*type.Item, type.At(place, i));
    }
    _out.Close('}');
  }

  void PutRecord(const Record& about, void* record) {
    if (_form.JoinVectors && &about == &About<Bounds>()) {
      // The copy lives in this stack frame until the nested call has written it. That call gets
      // another description and so does not enter this branch again.
      SavedBounds saved = SavedBounds::From(As<Bounds>(record));
      return PutRecord(About<SavedBounds>(), &saved);
    }
    const Writing now{&about, record, _writing};
    // Each open record is a link on the stack. The pointer has to go back to the outer link before
    // this frame ends, or it would point to a dead object.
    _writing = &now;
    _out.Open('{');
    PutMembers(about, record);
    _out.Close('}');
    _writing = now.Above;
  }

  void PutMembers(const Record& about, void* record) {
    // Inherited members come first and land in the same object, without brackets of their own.
    if (about.Base) PutMembers(about.Base(), about.ToBase(record));
    for (const Member& member : about) {
      void* place = static_cast<char*>(record) + member.Offset;
      const Mark mark = InFiles(about, member);
      if (mark.Hidden || IsLeftOut(*member.Is, place)) continue;
      _out.Key(mark.Key);
      Put(*member.Is, place, mark.ByName);
    }
  }

  // With LeaveOutAbsent alone only empty optionals and empty Any values go, so a plain 0 is still
  // written; LeaveOutDefaults drops whatever IsCleared accepts.
  bool IsLeftOut(const Type& type, void* place) const {
    const bool mayBeAbsent = type.Is == Kind::Optional || type.Is == Kind::Any;
    if ((_form.LeaveOutDefaults || (_form.LeaveOutAbsent && mayBeAbsent)) && IsCleared(type, place))
      return true;
    // Loops are looked for only through optional records: when A holds B and B leads back to A,
    // that member of B is dropped together with its key.
    if (type.Is != Kind::Optional || type.Item->Is != Kind::Record || type.Count(place) == 0) return false;
    for (const Writing* w = _writing; w; w = w->Above)
      if (w->Data == type.At(place, 0) && w->About == &type.Item->Fields()) return true;
    return false;
  }

  // A value that matches none of the cases ends as null. Enums are written as numbers, since there
  // is no mark here to ask for names.
  void PutAny(const Value& value) {
    if (const auto* flag = value.As<bool>()) return _out.PutFlag(*flag);
    if (const auto* number = value.As<float>()) return _out.PutNumber(*number);
    if (const auto* number = value.As<double>()) return _out.PutNumber(*number);
    if (const auto whole = value.Whole()) return _out.PutNumber(*whole);
    if (const auto* text = value.As<std::string>()) return _out.Put(*text);
    if (const auto* one = value.As<EnumValue>()) return _out.PutNumber(one->Number);
    if (const auto* one = value.As<Identifier>()) return PutIdentifier(one->Number);
    if (const auto* record = value.As<RecordView>())
      return PutRecord(*record->About, const_cast<void*>(record->Data));
    if (const auto* list = value.As<Value::List>())
      return PutList(TypeOf<Value::List>, const_cast<Value::List*>(list), false);
    if (const auto* map = value.As<Value::Map>())
      return PutMap(TypeOf<Value::Map>, const_cast<Value::Map*>(map));
    _out.PutNull();
  }

  Form _form;
  JsonText _out;
  const Writing* _writing = nullptr;
};

}  // namespace

std::string WriteJson(const Type& type, const void* place, const Form& form) {
  return Writer(form).Write(type, place);
}

}  // namespace engine::describe
