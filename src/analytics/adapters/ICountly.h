/*
 * Declares what may be asked of a Countly client, split into events, details of the user and
 * views, together with an implementation that writes the calls down as text. The recorder is all
 * three parts at once and returns itself for each of them. Calls made through different parts
 * therefore land in one list, in the order in which they were made.
 */
#pragma once

#include <deque>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "core/settings/RemoteSettingsService.h"
#include "engine/describe/Value.h"

namespace analytics::adapters {

// The client of Countly, an analytics server. It carries its calls out in their order, without keeping the
// caller waiting, and may also change settings of the game.
class ICountly : public core::settings::IRemoteConfig {
 public:
  class IEvents {
   public:
    virtual ~IEvents() = default;
    virtual void RecordEventAsync(std::string_view key, bool useNumberInSameSession) = 0;
    // Count, sum and duration may each be left out, which is not the same as passing 0.
    virtual void RecordEventAsync(std::string_view key, const engine::describe::Value::Map& segmentation,
                                  bool useNumberInSameSession, std::optional<int> count,
                                  std::optional<double> sum, std::optional<double> duration) = 0;
  };
  // Countly gathers these changes on the client and sends them with the save, so a group of
  // changes has to be followed by SaveAsync.
  class IUserDetails {
   public:
    virtual ~IUserDetails() = default;
    virtual void Set(std::string_view key, const std::string& value) = 0;
    // Countly keeps a value that is already there, so only the first one counts.
    virtual void SetOnce(std::string_view key, const std::string& value) = 0;
    virtual void Increment(std::string_view key) = 0;
    virtual void IncrementBy(std::string_view key, double value) = 0;
    virtual void Multiply(std::string_view key, double value) = 0;
    // The stored value changes only when the new one is greater: with 5 stored, 3 leaves 5 and 8
    // makes it 8. Min works the other way round.
    virtual void Max(std::string_view key, double value) = 0;
    virtual void Min(std::string_view key, double value) = 0;
    // These three treat the property as a list: Push appends, PushUnique appends only what the
    // list lacks, and Pull takes values out.
    virtual void Push(std::string_view key, const std::vector<std::string>& values) = 0;
    virtual void PushUnique(std::string_view key, const std::vector<std::string>& values) = 0;
    virtual void Pull(std::string_view key, const std::vector<std::string>& values) = 0;
    virtual void SaveAsync() = 0;
  };
  class IViews {
   public:
    virtual ~IViews() = default;
    virtual void RecordOpenViewAsync(std::string_view name, bool hasSessionBegunWithView) = 0;
    virtual void RecordCloseViewAsync(std::string_view name, bool hasSessionBegunWithView) = 0;
  };

  virtual IEvents& Events() = 0;
  virtual IUserDetails& UserDetails() = 0;
  virtual IViews& Views() = 0;
  virtual void ReportAll() = 0;
};

// Reaches no server. Tests read the calls.
class RecordingCountly final : public ICountly,
                               private ICountly::IEvents,
                               private ICountly::IUserDetails,
                               private ICountly::IViews {
 public:
  std::deque<std::string> Calls;  // "Max Level 3"; only the last of them

  // The three parts are private bases, so a caller gets at their calls through these references
  // and not on the recorder itself. The references are to this object and last only as long as it
  // does.
  ICountly::IEvents& Events() override { return *this; }
  ICountly::IUserDetails& UserDetails() override { return *this; }
  ICountly::IViews& Views() override { return *this; }
  void ReportAll() override { Note("ReportAll"); }
  // No setting is ever supplied here, whatever the key.
  std::optional<std::string> GetJson(std::string_view) const override { return {}; }

 private:
  using Texts = std::vector<std::string>;

  // The text has a comma right after the key, while the longer overload puts the segmentation
  // there. A test can tell by this which of the two was called.
  void RecordEventAsync(std::string_view key, bool isNumbered) override {
    Note("Event {0}, numbered: {1}", key, isNumbered);
  }
  void RecordEventAsync(std::string_view key, const engine::describe::Value::Map& segmentation,
                        bool isNumbered, std::optional<int> count, std::optional<double> sum,
                        std::optional<double> duration) override;
  void Set(std::string_view key, const std::string& value) override { Note("Set {0} {1}", key, value); }
  void SetOnce(std::string_view key, const std::string& value) override {
    Note("SetOnce {0} {1}", key, value);
  }
  void Increment(std::string_view key) override { Note("Increment {0}", key); }
  void IncrementBy(std::string_view key, double value) override { Note("IncrementBy {0} {1}", key, value); }
  void Multiply(std::string_view key, double value) override { Note("Multiply {0} {1}", key, value); }
  void Max(std::string_view key, double value) override { Note("Max {0} {1}", key, value); }
  void Min(std::string_view key, double value) override { Note("Min {0} {1}", key, value); }
  // A list becomes one text, so the values "a" and "b" under the key "Tags" are noted as "Push
  // Tags a,b".
  void Push(std::string_view key, const Texts& values) override { Note("Push {0} {1}", key, Joined(values)); }
  void PushUnique(std::string_view key, const Texts& values) override {
    Note("PushUnique {0} {1}", key, Joined(values));
  }
  void Pull(std::string_view key, const Texts& values) override { Note("Pull {0} {1}", key, Joined(values)); }
  void SaveAsync() override { Note("SaveAsync"); }
  // The flag about the session is left out of the text, here and on closing, so the notes are the
  // same for either value.
  void RecordOpenViewAsync(std::string_view name, bool) override { Note("Open {0}", name); }
  void RecordCloseViewAsync(std::string_view name, bool) override { Note("Close {0}", name); }

  // All the recorded calls pass through here. The numbers in the pattern are the places of the
  // arguments, counted from 0.
  template <class... Arguments>
  void Note(std::string_view pattern, const Arguments&... arguments) {
    constexpr std::size_t most = 200;
    Calls.push_back(engine::Format(pattern, arguments...));
    // One call adds one line, so dropping one is enough to hold the limit: the 201st call pushes
    // out the first. From then on the positions of the remaining lines shift with each call.
    if (Calls.size() > most) Calls.pop_front();
  }
  static std::string Joined(const Texts& values);
};

}  // namespace analytics::adapters
