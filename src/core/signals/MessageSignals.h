#pragma once

#include <functional>
#include <string>

#include "core/services/HintTexts.h"
#include "ecs/model/ObjectType.h"
#include "engine/describe/Describe.h"

// Messages to the player, and the window that shows each.
namespace signals {

// For the alert window, which is to be opened next.
struct SignalAlert {
  std::string Message;
};
DESCRIBE(SignalAlert, Message)

ENUM(Color, Green = 0, Red = 1)

// Asks whether to go on. For the confirmation window, which is to be opened next.
struct SignalConfirmation {
  std::string Message;
  std::function<void()> ExecuteAction;  // called when the player accepts; may be empty
  Color ButtonColor{};
};

struct SignalDisplayHint {
  std::string Message;
  std::string ButtonText;
  core::EHintType Type{};
  bool DisplayVideo = false;  // the button shows that an advert follows
  std::function<void()> ExecuteAction;
  ecs::ObjectType ObjectType{};  // what is offered; None for nothing
};

struct SignalAcceptHint {
  core::EHintType HintType{};
};
DESCRIBE(SignalAcceptHint, HintType)

struct SignalShowItemInfo {
  ecs::ObjectType ItemType{};
};
DESCRIBE(SignalShowItemInfo, ItemType)

struct SignalDisplayLog {
  std::string Message;
  bool DisplayShadow = false;
  std::string Icon;  // a sprite's name; empty for none
};
DESCRIBE(SignalDisplayLog, Message, DisplayShadow, Icon)

struct SignalShowNotification {
  std::string Message;
};
DESCRIBE(SignalShowNotification, Message)

struct SignalInfoMessage {
  std::string Message;
};
DESCRIBE(SignalInfoMessage, Message)

}  // namespace signals
